using System.Collections.Frozen;

namespace Artwork.Pictures;

/// <summary>
/// Which way figures look. Nothing in an outline tells, so those that look to the right are listed; the others look ahead or to the left.
/// </summary>
internal static class Facing
{
    private static readonly FrozenSet<string> toTheRight = FrozenSet.ToFrozenSet(
    [
        "angler-fish", "anubis", "axolotl", "boar", "bowman", "bully-minion", "caesar", "candle-skull", "charging-bull", "chess-knight",
        "cloaked-figure-on-horseback", "deer", "dinosaur-rex", "dragon-head", "duck", "eyestalk", "fencer", "floating-ghost", "ghost", "gorilla",
        "grasping-slug", "greek-sphinx", "griffin-symbol", "hooded-figure", "horse-head", "hound", "hummingbird", "hydra", "kangaroo",
        "mammoth", "mounted-knight", "nefertiti", "plague-doctor-profile", "rabbit", "rat", "robber", "rooster", "sasquatch", "scorpion",
        "sea-dragon", "sea-serpent", "sea-turtle", "shambling-zombie", "snail", "sparrow", "spectre", "spiked-dragon-head", "sprint",
        "swordman", "swordwoman", "tortoise", "troglodyte", "unicorn", "wasp-sting", "werewolf", "witch-face", "wyvern",
    ]);

    public static bool IsToTheRight(string glyph) => toTheRight.Contains(glyph);
}
