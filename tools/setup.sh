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
state_of() { find $1 \( -name bin -o -name obj \) -prune -o -type f -exec cksum {} + 2>/dev/null | LC_ALL=C sort | cksum; }

compile() { dotnet build "$1" -c Release -v quiet -nologo "-clp:ErrorsOnly;NoSummary"; }

pack() {
  local packer=tools/Packer/bin/Release/net10.0
  once pack "content $packer/*.dll" .packed/packed.json dotnet $packer/Packer.dll pack content .packed
}
