# Each script here begins with this, with the words that it was given: --help and -h print the script's own head. It refuses
# an option that the head doesn't name, and a plain word if there is nothing in CAPITALS that it could stand for.
for word; do
    head=$(sed -n '2,/^[^#]/s/^# \{0,1\}//p' "$0")
    case $word in
        -h | --help) echo "$head" && exit ;;
        -*) grep -qwF -- "$word" <<<"$head" ;;
        *) grep -q '^ .*\b[A-Z]\{4,\}' <<<"$head" ;;
    esac || { echo "$word is unknown."$'\n'"$head" >&2 && exit 2; }
done
