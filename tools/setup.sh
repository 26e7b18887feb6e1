# Sourced by play, test and bench: puts on this machine what the client needs and it lacks, saying so first.

need_packages=(libluajit-5.1-2 libegl1 libgl1 libgl1-mesa-dri fonts-quicksand fonts-droid-fallback fonts-dejavu-core)
test_packages=(xvfb)

setup() {
  if ! command -v dotnet >/dev/null; then
    echo "This needs the .NET 10 SDK: https://dot.net" >&2
    exit 1
  fi
  if ! command -v dpkg-query >/dev/null; then
    setup_elsewhere
    return
  fi
  local missing=() package installed
  # Asked all at once: each question starts a program, and this runs before every look.
  installed=$(dpkg-query -W -f=' ${Package}=${db:Status-Status} ' "$@" 2>/dev/null || true)
  for package in "$@"; do
    [[ $installed == *" $package=installed "* ]] || missing+=("$package")
  done
  [ ${#missing[@]} -eq 0 ] && return
  echo "Installing what is missing on this machine: ${missing[*]}"
  local root=()
  [ "$(id -u)" = 0 ] || root=(sudo)
  "${root[@]}" apt-get update -qq && "${root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null || {
    echo "That failed. Install these packages by hand and try again: ${missing[*]}" >&2
    exit 1
  }
}

setup_elsewhere() {
  case "$(uname -s)" in
    Darwin)
      [ -e /opt/homebrew/lib/libluajit-5.1.2.dylib ] || [ -e /usr/local/lib/libluajit-5.1.2.dylib ] ||
        echo "If the client says that LuaJIT is missing: brew install luajit" ;;
    *)
      ldconfig -p 2>/dev/null | grep -q 'libluajit-5.1.so.2' ||
        echo "Install these with your package manager if they are missing: LuaJIT 2.1, OpenGL with EGL, the fonts Quicksand, Droid Sans Fallback and DejaVu Sans" ;;
  esac
}

# Runs a command unless nothing changed since it last succeeded: once NAME "WHAT IT READS" "WHAT IT MAKES" COMMAND...
# Contents count, not times: a deleted file is a change, and one that was changed and changed back is none.
once() {
  local stamp=".packed/once/$1" reads=$2 makes=$3 before
  shift 3
  before=$(state_of "$reads")
  [ -e "$stamp" ] && [ "$(<"$stamp")" = "$before $(state_of "$makes")" ] && return
  "$@" || return
  mkdir -p .packed/once
  echo "$before $(state_of "$makes")" >"$stamp"
}

# The names are patterns, so they stand without quotes.
sums_of() { find $1 \( -name bin -o -name obj \) -prune -o -type f -exec cksum {} + 2>/dev/null | LC_ALL=C sort; }
state_of() { sums_of "$1" | cksum; }

compile() { dotnet build "$@" -c Release -v quiet -nologo "-clp:ErrorsOnly;NoSummary"; }

client=src/App/bin/Release/net10.0 packer=tools/Packer/bin/Release/net10.0

# Client and packer load the games that lie beside them and know none of their classes. So when only the code of one game has
# changed, that one is compiled, and nobody looks at all the other projects.
compile_client() {
  local sources=.packed/once/sources made game program
  mkdir -p .packed/once
  sums_of "src tools Directory.*" >"$sources.new"
  made=$(cut -d' ' -f3- .packed/once/play 2>/dev/null)
  game=$(LC_ALL=C comm -3 "$sources" "$sources.new" 2>/dev/null | sed -E 's|.* src/RiveraDazo/([^/ ]+)/.*\.cs$|\1|' | sort -u)
  if [ -f "$client/$game.dll" ] && [ "$made" = "$(state_of "$client/*.dll $packer/*.dll")" ]; then
    compile "src/RiveraDazo/$game" --no-restore --no-dependencies || return
    for program in "$client" "$packer"; do cp -p "src/RiveraDazo/$game/bin/Release/net10.0/$game".{dll,pdb} "$program"; done
  else
    compile src/App || return
  fi
  mv "$sources.new" "$sources"
}

pack() {
  once pack "content $packer/*.dll" .packed/packed.json dotnet $packer/Packer.dll pack content .packed
}
