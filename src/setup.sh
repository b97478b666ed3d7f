# Read by the scripts above this folder, which stand in the project's folder then.
export DOTNET_CLI_USE_MSBUILD_SERVER=0 DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1
# Told to do without ICU, .NET doesn't know the player's language.
unset DOTNET_SYSTEM_GLOBALIZATION_INVARIANT

has_sdk() {
    dotnet --list-sdks 2>/dev/null | grep -q '^10\.'
}

# need_sdk: ends where the game can't be built, before anything is installed for it.
need_sdk() {
    has_sdk && return
    echo "Valmoor is built with the .NET 10 SDK, which this machine lacks: https://dot.net" >&2
    exit 1
}

# Microsoft's script puts the SDK into the home folder and not on the PATH.
for sdk in "$HOME"/.dotnet/sdk/10.*; do
    [ ! -d "$sdk" ] || has_sdk || PATH=$HOME/.dotnet:$PATH
done

# A built program finds .NET in a system folder or by these variables, first by that of its processor. They may name an older one.
dotnet=$(dotnet --list-runtimes 2>/dev/null | sed -n 's|^Microsoft.NETCore.App 10\..*\[\(.*\)/shared/.*|\1|p' | tail -1)
if [ "$dotnet" ]; then
    unset DOTNET_ROOT_X64 DOTNET_ROOT_ARM64
    export DOTNET_ROOT="$dotnet"
fi

# have NAME:PACKAGE ...: installs the Debian packages of libraries and programs that this machine lacks, or names them and ends.
# What .NET itself needs is always among them.
have() {
    [ "$(uname)" = Linux ] && libraries=$(PATH=$PATH:/sbin:/usr/sbin ldconfig -p 2>/dev/null) || return 0
    missing=
    for pair in "$@"; do
        case $libraries in *"${pair%:*} "*) continue ;; esac
        command -v "${pair%:*}" >/dev/null || missing="$missing ${pair#*:}"
    done
    # .NET takes any version of these, and their packages are named after it.
    case $libraries in *libicuuc.so.*) ;; *) missing="$missing libicu-dev" ;; esac
    case $libraries in *libssl.so.*) ;; *) missing="$missing openssl" ;; esac
    [ "$missing" ] || return 0

    if ! command -v apt-get >/dev/null; then
        echo "This machine lacks what Debian calls$missing" >&2
        exit 1
    elif [ "$(id -u)" = 0 ]; then
        install_packages
    elif sudo -n true 2>/dev/null; then
        install_packages sudo
    else
        echo "Some packages are missing. Install them, then start again: sudo apt-get update && sudo apt-get install --no-install-recommends$missing" >&2
        exit 1
    fi
}

install_packages() {
    echo "Installing$missing" >&2
    mkdir -p out || exit
    { $1 apt-get update; $1 env DEBIAN_FRONTEND=noninteractive apt-get install -y --no-install-recommends $missing; } >out/packages.log 2>&1 ||
        { tail out/packages.log >&2; echo "These packages couldn't be installed:$missing" >&2; exit 1; }
}

# build PROJECT CONFIGURATION NAME:PACKAGE ...: sees that the machine has what is needed, and builds when a source is newer than
# the last time. Resources and the server's data are read where they stand.
build() {
    project=$1 configuration=$2
    shift 2
    stamp=out/$(basename "$project").$configuration.built
    if is_fresh "$stamp" || is_fresh "out/Valmoor.slnx.$configuration.built"; then
        have "$@"
        return
    fi
    need_sdk
    have "$@" npm:npm
    [ -f "$stamp" ] && echo "Building" >&2 || echo "Building for the first time; this takes a minute or two" >&2
    # A folder that a later build makes would look like a change of the one around it.
    folders=$(for file in src/*/*.csproj tests/*/*.csproj; do echo "${file%/*}/bin" "${file%/*}/obj"; done)
    if ! { mkdir -p out $folders && touch "$stamp.begun"; } 2>/dev/null; then
        echo "The game has to be built first, but you may not write in its folder: $PWD" >&2
        exit 1
    fi
    restore=--no-restore
    [ -f "$stamp" ] && [ -z "$(find Directory.* ./*.slnx src/*/*.csproj tests/*/*.csproj tests/Directory.* -newer "$stamp")" ] || restore=
    # One process: starting more of them costs several times what they save.
    until dotnet build "$project" -c "$configuration" -v quiet "-clp:ErrorsOnly;NoSummary" -m:1 $restore >"$stamp.log" 2>&1; do
        # The packages may be gone, those of an earlier SDK, or, after publishing for another system, only for that one.
        [ "$restore" ] && grep -q NETSDK "$stamp.log" || { cat "$stamp.log" >&2; exit 1; }
        restore=
    done
    # What is saved while it builds is for the next build. The first one installs packages, which would look like changes.
    [ -f "$stamp" ] || touch "$stamp.begun"
    mv "$stamp.begun" "$stamp"
}

# keep_pictures: lets the servers of tests and shots share what they paint, also with the repository's other work trees.
keep_pictures() {
    # Downloaded without its history, the game may lie inside somebody's other repository.
    shared=$([ -e .git ] && git rev-parse --path-format=absolute --git-common-dir 2>/dev/null) && shared=${shared%/.git} || shared=$PWD
    export VALMOOR_PAINTED="$shared/out/painted"
    [ ! -d "$VALMOOR_PAINTED" ] || find "$VALMOOR_PAINTED" -type f -mtime +7 -delete
}

# is_fresh STAMP: whether no source is newer
is_fresh() {
    [ -f "$1" ] && [ -z "$(find src tests Directory.* \( -name bin -o -name obj -o -name node_modules -o -name Resources -o -name '*.md' \
        -o -path 'src/LocalServer/*/Data' \) -prune -o -newer "$1" -print -quit)" ]
}

# built FOLDER FILE: the newest file of this name that was built for this machine; others may have been published beside it.
built() {
    [ -s out/system ] || dotnet msbuild src/Desktop -getProperty:RuntimeIdentifier >out/system
    ls -t "$1"/*/"$(cat out/system)/$2" | head -1
}
