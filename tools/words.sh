# A script that takes words begins with this, which checks them. --help and -h print the comment at the script's head. An
# option that this comment doesn't name is refused; so is any other word, unless an indented line of the comment has one in
# CAPITALS that stands for it.
for word; do
    head=$(sed -n '2,/^[^#]/s/^# \{0,1\}//p' "$0")
    case $word in
        -h | --help) echo "$head" && exit ;;
        -*) grep -qwF -- "$word" <<<"$head" ;;
        *) grep -q '^ .*\b[A-Z]\{3,\}' <<<"$head" ;;
    esac || { echo "$word is unknown."$'\n'"$head" >&2 && exit 2; }
done
