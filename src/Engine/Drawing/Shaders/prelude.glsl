// Stands before every shader. A vertex section may write its own main() and call show(); without one the mesh is placed.
layout(std140) uniform View
{
    mat4 toClip;
    mat4 toCamera;
    mat4 toShadow;
    vec4 eye;           // w: 1 when all lines of sight are parallel
    vec4 gaze;
    vec4 skyRight;
    vec4 skyUp;
    vec4 size;          // pixels of the picture, and 1 by them
    vec4 time;          // x: seconds since the scene was loaded
    vec4 sunDirection;  // towards the sun; w: strength of its shadows
    vec4 sunColor;
    vec4 skyLight;
    vec4 groundLight;
    vec4 shine;         // x: share of the sky in shiny surfaces; y: 1 when painted light holds the sun's
    vec4 fogColor;      // w: 0 off, 1 linear, 2 exponential, 3 squared exponential
    vec4 fogValues;     // start, end, density
    vec4 shadowValues;  // size of a shadow pixel, bias, 1 for soft edges, distance
    vec4 lamps[48];     // three each: place and range, below 0 when painted light holds the lamp's; colour and kind; aim and the cosine of half the angle
};

#ifdef VERTEX
// Several passes over one mesh meet exactly.
invariant gl_Position;
layout(std140) uniform Cut { vec4 sides[4]; }; // of a turned rectangle, looking inwards
out float gl_ClipDistance[4];
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 tangent;
layout(location = 3) in vec4 color;
layout(location = 4) in vec4 coordinates;
layout(location = 5) in vec4 coordinates1;
layout(location = 6) in vec4 coordinates2;
layout(location = 7) in vec4 coordinates3;
#ifdef RAW_INSTANCES
// A copy's matrix as it lies in memory, column by column: its entries may hold other things than numbers.
layout(location = 8) in uvec4 column0;
layout(location = 9) in uvec4 column1;
layout(location = 10) in uvec4 column2;
layout(location = 11) in uvec4 column3;
#define placement0 uintBitsToFloat(uvec4(column0.x, column1.x, column2.x, column3.x))
#define placement1 uintBitsToFloat(uvec4(column0.y, column1.y, column2.y, column3.y))
#define placement2 uintBitsToFloat(uvec4(column0.z, column1.z, column2.z, column3.z))
const vec4 ownTint = vec4(1), ownLamps = vec4(255);
#else
layout(location = 8) in vec4 placement0;
layout(location = 9) in vec4 placement1;
layout(location = 10) in vec4 placement2;
layout(location = 11) in vec4 ownTint;
layout(location = 12) in vec4 ownLamps;
#endif
#define varying out
#else
#define varying in
out vec4 pixel;
#endif

varying vec3 world;
varying vec3 facing;
varying vec4 along;
varying vec4 uv;
varying vec4 uv1;
varying vec4 uv2;
varying vec4 uv3;
varying vec4 tint;
flat varying vec4 lampsHere;

#ifdef VERTEX
vec3 placed(vec3 p)
{
    vec4 v = vec4(p, 1);
    return vec3(dot(placement0, v), dot(placement1, v), dot(placement2, v));
}

vec3 turned(vec3 n)
{
    // By the cofactors, so that stretched things keep right normals.
    vec3 x = placement0.xyz, y = placement1.xyz, z = placement2.xyz;
    vec3 c = vec3(dot(cross(y, z), n), dot(cross(z, x), n), dot(cross(x, y), n));
    return dot(x, cross(y, z)) < 0 ? -c : c;
}

/// Whether the sun's own shadows reach so far: then nothing else need stand for them.
bool hasSunShadow(vec3 at) { return sunDirection.w > 0 && dot(at - eye.xyz, gaze.xyz) < shadowValues.w; }

void show()
{
    world = placed(position);
    facing = turned(normal);
    along = vec4(placed(tangent.xyz) - placed(vec3(0)), tangent.w);
    uv = coordinates;
    uv1 = coordinates1;
    uv2 = coordinates2;
    uv3 = coordinates3;
    tint = color * ownTint;
    lampsHere = ownLamps;
    gl_Position = toClip * vec4(world, 1);
    for (int i = 0; i < 4; i++) gl_ClipDistance[i] = dot(sides[i], vec4(world, 1));
}
#else
uniform sampler2DShadow _SunShadow;
uniform sampler2D _Lightmap;
uniform vec4 _LightmapPlace; // size and place in it of what was painted for this surface; 0: nothing was

bool isPainted() { return _LightmapPlace.x != 0; }

/// The light that comes from all around.
vec3 softLight(vec3 n)
{
    if (isPainted()) return texture(_Lightmap, uv1.xy * _LightmapPlace.xy + _LightmapPlace.zw).rgb;
    return mix(groundLight.rgb, skyLight.rgb, n.y * 0.5 + 0.5);
}

/// Soft noise from 0 to 1, about one grain a unit.
float grain(vec3 p)
{
    vec3 cell = floor(p), f = fract(p);
    f = f * f * (3 - 2 * f);
    float corner[8];
    for (int i = 0; i < 8; i++)
        corner[i] = fract(sin(dot(cell + vec3(i & 1, i >> 1 & 1, i >> 2), vec3(12.99, 78.23, 37.72))) * 43758.55);
    vec4 low = mix(vec4(corner[0], corner[2], corner[4], corner[6]), vec4(corner[1], corner[3], corner[5], corner[7]), f.x);
    vec2 pair = mix(low.xz, low.yw, f.y);
    return mix(pair.x, pair.y, f.z);
}

/// From the surface to whoever looks at it.
vec3 towardsEye() { return eye.w > 0.5 ? -gaze.xyz : normalize(eye.xyz - world); }

vec4 fogged(vec4 c)
{
    if (fogColor.w < 0.5) return c;
    float far = eye.w > 0.5 ? dot(world - eye.xyz, gaze.xyz) : distance(world, eye.xyz);
    float thin = fogValues.z * far;
    float clear = fogColor.w < 1.5 ? (fogValues.y - far) / max(fogValues.y - fogValues.x, 1e-4) : fogColor.w < 2.5 ? exp(-thin) : exp(-thin * thin);
    return vec4(mix(fogColor.rgb, c.rgb, clamp(clear, 0, 1)), c.a);
}

/// 1 in the sun, less in its shadow.
float sunlit(vec3 n)
{
    if (shine.y > 0.5 && isPainted()) return 0.0;
    if (sunDirection.w <= 0 || (int(lampsHere.w + 0.5) & 192) == 128) return 1.0;
    vec3 at = (toShadow * vec4(world + n * shadowValues.y, 1)).xyz * 0.5 + 0.5;
    if (any(lessThan(at, vec3(0))) || any(greaterThan(at, vec3(1)))) return 1.0;
    float light = 0;
    if (shadowValues.z > 0.5)
    {
        for (int y = -1; y <= 1; y++)
            for (int x = -1; x <= 1; x++) light += texture(_SunShadow, vec3(at.xy + vec2(x, y) * 1.2 * shadowValues.x, at.z));
        light /= 9;
    }
    else light = texture(_SunShadow, at);
    return mix(1, light, sunDirection.w);
}

/// The light of the nearest lamps on a surface.
vec3 lampLight(vec3 n)
{
    vec3 sum = vec3(0);
    for (int i = 0; i < 4; i++)
    {
        int lamp = int(lampsHere[i] + 0.5) & 63;
        if (lamp > 15) break;
        vec4 place = lamps[lamp * 3], light = lamps[lamp * 3 + 1], aim = lamps[lamp * 3 + 2];
        if (place.w < 0 && isPainted()) continue;
        vec3 way = place.xyz - world;
        float near = clamp(1 - length(way) / abs(place.w), 0, 1);
        vec3 to = normalize(way);
        float cone = light.w < 0.5 ? smoothstep(aim.w, mix(aim.w, 1, 0.25), dot(-to, aim.xyz)) : 1;
        sum += light.rgb * max(dot(n, to), 0) * near * near * cone;
    }
    return sum;
}
#endif
