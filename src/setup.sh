# Read by the scripts above this folder, which stand in the project's folder then.
export DOTNET_CLI_USE_MSBUILD_SERVER=0 DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1

# have NAME:PACKAGE ...: installs the Debian packages of libraries and programs that this machine lacks, or names them.
have() {
    [ "$(uname)" = Linux ] || return 0
    libraries=$(PATH=$PATH:/sbin:/usr/sbin ldconfig -p)
    missing=
    for pair in "$@"; do
        case $libraries in *"${pair%:*} "*) continue ;; esac
        command -v "${pair%:*}" >/dev/null || missing="$missing ${pair#*:}"
    done
    [ "$missing" ] || return 0

    if ! command -v apt-get >/dev/null; then
        echo "This machine lacks what Debian calls$missing" >&2
    elif [ "$(id -u)" = 0 ]; then
        install_packages
    elif sudo -n true 2>/dev/null; then
        install_packages sudo
    else
        echo "This machine lacks some packages: sudo apt-get install$missing" >&2
    fi
}

install_packages() {
    echo "Installing$missing" >&2
    mkdir -p out
    { $1 apt-get update; $1 env DEBIAN_FRONTEND=noninteractive apt-get install -y --no-install-recommends $missing; } >out/packages.log 2>&1 ||
        { tail out/packages.log >&2; echo "Some packages are missing still:$missing" >&2; }
}

# build PROJECT CONFIGURATION: builds when a source is newer than the last time. Resources are read where they stand.
build() {
    stamp=out/$(basename "$1").$2.built
    if is_fresh "$stamp" || is_fresh "out/Valmoor.slnx.$2.built"; then
        return
    fi
    if ! dotnet --list-sdks 2>/dev/null | grep -q '^10\.'; then
        echo "Valmoor is built with the .NET 10 SDK, which this machine lacks: https://dot.net" >&2
        exit 1
    fi
    have npm:npm
    [ -f "$stamp" ] && echo "Building" >&2 || echo "Building for the first time; this takes a minute or two" >&2
    if ! { mkdir -p out && touch "$stamp.begun"; } 2>/dev/null; then
        echo "The game has to be built first, but you may not write in its folder: $PWD" >&2
        exit 1
    fi
    restore=--no-restore
    [ -f "$stamp" ] && [ -z "$(find Directory.* ./*.slnx src/*/*.csproj tests/*/*.csproj tests/Directory.* -newer "$stamp")" ] || restore=
    # One process: starting more of them costs several times what they save.
    dotnet build "$1" -c "$2" -v quiet -m:1 $restore >"$stamp.log" 2>&1 || { cat "$stamp.log" >&2; exit 1; }
    # What is saved while it builds is for the next build. The first one makes folders, which would look like changes.
    [ -f "$stamp" ] || touch "$stamp.begun"
    mv "$stamp.begun" "$stamp"
}

# keep_pictures: lets the servers of tests and shots share what they paint, also with the repository's other work trees.
keep_pictures() {
    shared=$(git rev-parse --path-format=absolute --git-common-dir 2>/dev/null) && shared=${shared%/.git} || shared=$PWD
    export VALMOOR_PAINTED="$shared/out/painted"
    [ ! -d "$VALMOOR_PAINTED" ] || find "$VALMOOR_PAINTED" -type f -mtime +7 -delete
}

# is_fresh STAMP: whether no source is newer
is_fresh() {
    [ -f "$1" ] && [ -z "$(find src tests Directory.* \( -name bin -o -name obj -o -name node_modules -o -name Resources -o -name '*.md' \) -prune \
        -o -newer "$1" -print -quit)" ]
}

# built PATTERN: the newest file of this pattern
built() {
    ls -t $1 | head -1
}
