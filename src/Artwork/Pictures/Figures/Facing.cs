using System.Collections.Frozen;

namespace Artwork.Pictures.Figures;

/// <summary>
/// Which way figures look. Nothing in an outline tells, so those that look aside are listed; the others look ahead.
/// </summary>
internal static class Facing
{
    private static readonly FrozenSet<string> toTheRight = FrozenSet.ToFrozenSet(
    [
        "angler-fish", "anubis", "axolotl", "boar", "bowman", "bully-minion", "caesar", "candle-skull", "charging-bull", "chess-knight",
        "cloaked-figure-on-horseback", "deer", "dinosaur-rex", "dragon-head", "duck", "eagle-head", "eyestalk", "fencer", "floating-ghost", "ghost", "gorilla",
        "grasping-slug", "greek-sphinx", "griffin-symbol", "hooded-figure", "horse-head", "hound", "hummingbird", "hydra", "kangaroo",
        "mammoth", "mounted-knight", "nefertiti", "plague-doctor-profile", "rabbit", "rat", "robber", "rooster", "sasquatch", "scorpion",
        "sea-dragon", "sea-serpent", "sea-turtle", "shambling-zombie", "snail", "sparrow", "spectre", "spiked-dragon-head", "sprint",
        "swordman", "swordwoman", "tortoise", "troglodyte", "unicorn", "wasp-sting", "werewolf", "witch-face", "wyvern",
    ]);

    private static readonly FrozenSet<string> toTheLeft = FrozenSet.ToFrozenSet(["praying-mantis"]);

    /// <summary>Whether a figure looks aside, so that one side of it is its back.</summary>
    public static bool IsAside(string glyph) => toTheRight.Contains(glyph) || toTheLeft.Contains(glyph);

    /// <summary>Whether a figure has to be mirrored in order to look to the left, or else to the right.</summary>
    public static bool MustTurn(string glyph, bool looksLeft) => (looksLeft ? toTheRight : toTheLeft).Contains(glyph);
}
