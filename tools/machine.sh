# Shared by ./play and ./check: brings a fresh Debian or Ubuntu machine to the point where the game builds and draws.

export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_SKIP_WORKLOAD_INTEGRITY_CHECK=1

game_packages=(
    libgl1 libgl1-mesa-dri libglx-mesa0 libxext6 libxcursor1 libxi6 libxrandr2 libxfixes3
    libstdc++6 fontconfig fonts-noto-core fonts-noto-cjk fonts-noto-color-emoji
)

say() { printf '%s\n' "$*" >&2; }

fail() {
    say "$*"
    exit 1
}

has() { command -v "$1" >/dev/null; }

as_root() {
    if [ "$(id -u)" = 0 ]; then "$@"
    elif has sudo; then sudo "$@"
    else fail "This needs root, and there is no sudo. As root, run: $*"
    fi
}

update_package_lists() {
    [ -n "${lists_are_fresh:-}" ] || as_root apt-get update -qq >&2 || say "Going on with the package lists at hand."
    lists_are_fresh=1
}

# need PURPOSE PACKAGE...  Other systems are left alone: they come with a screen and fonts, under names of their own.
need() {
    has apt-get || return 0
    local purpose=$1 installed package missing=()
    shift
    installed=$(dpkg-query -W -f '${db:Status-Status} ${Package}\n' "$@" 2>/dev/null || true)
    for package; do grep -qxF "installed $package" <<<"$installed" || missing+=("$package"); done
    [ ${#missing[@]} -gt 0 ] || return 0

    say "Installing $purpose: ${missing[*]}"
    update_package_lists
    as_root env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}" >&2
}

has_dotnet() { has dotnet && [[ $'\n'$(dotnet --list-sdks 2>/dev/null) == *$'\n10.'* ]]; }

use_own_dotnet() { export DOTNET_ROOT="$HOME/.dotnet" PATH="$HOME/.dotnet:$PATH"; }

need_dotnet() {
    has_dotnet && return
    [ -x "$HOME/.dotnet/dotnet" ] && use_own_dotnet && has_dotnet && return
    has apt-get || fail "Please install the .NET 10 SDK: https://dotnet.microsoft.com/download"

    update_package_lists
    if apt-cache show dotnet-sdk-10.0 >/dev/null 2>&1; then
        need "the .NET 10 SDK" dotnet-sdk-10.0
    else
        need "what .NET runs on" ca-certificates curl "$(apt-cache pkgnames libicu | grep -E '^libicu[0-9]+$' | sort -V | tail -n 1)"
        say "Installing the .NET 10 SDK into $HOME/.dotnet with its maker's script."
        local installer
        installer=$(mktemp)
        curl --proto '=https' -fsSL https://dot.net/v1/dotnet-install.sh -o "$installer" || fail "The installer was not fetched."
        bash "$installer" --channel 10.0 --install-dir "$HOME/.dotnet" >&2
        rm -f "$installer"
        use_own_dotnet
    fi
    has_dotnet || fail "The .NET 10 SDK is still missing."
}

need_game() {
    need_dotnet
    need "OpenGL in software, and fonts for all languages" "${game_packages[@]}"
}

on_virtual_screen() {
    need "a virtual screen" xvfb xauth
    has xvfb-run || fail "Please install Xvfb, a virtual screen."
    env -u WAYLAND_DISPLAY xvfb-run -a -s "-screen 0 1280x2000x24" "$@"
}
