# Installs what is missing and builds. `play` and `check` begin with this.
cd "$(dirname "${BASH_SOURCE[0]}")/.." || exit 1

missing=$(dpkg-query -W -f='${Package} ${db:Status-Status}\n' 2>/dev/null |
    awk 'NR == FNR { if ($2 == "installed") have[$1] = 1; next } !($1 in have)' - tools/packages.txt | tr '\n' ' ')
if [ -n "${missing// /}" ]; then
    echo "The game needs these packages: $missing"
    root=
    if [ "$(id -u)" != 0 ]; then
        root=sudo
        if [ -t 0 ]; then
            read -r -p "Install them with sudo apt-get? [Y/n] " answer
            case "$answer" in [nN]*) echo "Then please install them yourself and start again."; exit 1 ;; esac
        fi
    fi
    # shellcheck disable=SC2086
    $root apt-get update -qq && $root env DEBIAN_FRONTEND=noninteractive apt-get install -y --no-install-recommends $missing || {
        echo "Installing failed. Please install the packages above and start again."
        exit 1
    }
fi

build() {
    [ -f build/build.ninja ] || cmake -G Ninja -B build . >build-setup.log 2>&1 || {
        cat build-setup.log
        exit 1
    }
    rm -f build-setup.log
    # Quiet when there is nothing to do; one moving line of progress otherwise.
    if [ -t 1 ]; then ninja -C build "$@" || exit 1
    else
        ninja -C build "$@" >build/log.txt 2>&1 || {
            grep -vE '^\[[0-9]+/[0-9]+\] (Building|Linking)' build/log.txt
            exit 1
        }
    fi
}
