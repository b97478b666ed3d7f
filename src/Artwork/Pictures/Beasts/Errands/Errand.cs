using SkiaSharp;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>What a beast is up to. Its body asks only for what such beasts have a use for.</summary>
/// <param name="Foot">See <see cref="IBeastBody.Foot"/>.</param>
/// <param name="AddBody">What is seen behind the head and below it, or null for the chest that such beasts usually have.</param>
/// <param name="AddBefore">What lies before the head.</param>
internal sealed record Errand(float Foot, Action<Layers, Coat>? AddBody, Action<Layers, Coat>? AddBefore = null)
{
    private static readonly Dictionary<string, Errand> All = new()
    {
        ["abbot"] = Abbot.Errand,
        ["ascetic"] = Ascetic.Errand,
        ["audit"] = Audit.Errand,
        ["aunt"] = Auntly.Errand,
        ["bell"] = FollowTheBell.Errand,
        ["burglar"] = Burglar.Errand,
        ["busker"] = Busker.Errand,
        ["castellan"] = Castellan.Errand,
        ["charging"] = Stampede.Errand,
        ["collector"] = Collector.Errand,
        ["creditor"] = Creditor.Errand,
        ["dangling"] = Dangling.Errand,
        ["dozing"] = Dozing.Errand,
        ["eldest"] = Eldest.Errand,
        ["eviction"] = Eviction.Errand,
        ["exchange"] = Exchange.Errand,
        ["ford"] = FordKeeper.Errand,
        ["gossip"] = Gossip.Errand,
        ["hatching"] = Hatching.Errand,
        ["herald"] = Herald.Errand,
        ["hunting"] = OtherHunt.Errand,
        ["knocking"] = Knocking.Errand,
        ["lease"] = Lease.Errand,
        ["leave"] = OnLeave.Errand,
        ["lift"] = Lift.Errand,
        ["lodger"] = Lodger.Errand,
        ["lost"] = Lost.Errand,
        ["mainland"] = Mainland.Errand,
        ["miller"] = Miller.Errand,
        ["motherly"] = Motherly.Errand,
        ["oracle"] = Oracle.Errand,
        ["outcry"] = Outcry.Errand,
        ["overgrown"] = Overgrown.Errand,
        ["partisan"] = Partisan.Errand,
        ["raider"] = Raider.Errand,
        ["rampant"] = Rampant.Errand,
        ["reborn"] = Reborn.Errand,
        ["rentier"] = Rentier.Errand,
        ["retriever"] = Retriever.Errand,
        ["ringing"] = Belfry.Errand,
        ["tide"] = Tide.Errand,
        ["trampling"] = Trampling.Errand,
        ["view"] = View.Errand,
        ["walker"] = Walker.Errand,
        ["whisper"] = SmallPrint.Errand,
    };

    private readonly float? belt;
    private readonly float? bust;

    public static IEnumerable<string> Names => All.Keys;

    /// <summary>See <see cref="IBeastBody.Belt"/>.</summary>
    public float Belt
    {
        get => belt ?? Foot;
        init => belt = value;
    }

    /// <summary>See <see cref="IBeastBody.Bust"/>.</summary>
    public float Bust
    {
        get => bust ?? Belt;
        init => bust = value;
    }

    /// <summary>See <see cref="IBeastBody.Core"/>.</summary>
    public (float Left, float Right) Core { get; init; } = (-66, 66);

    /// <summary>What is behind the wings of a demon.</summary>
    public Action<Layers, Coat>? AddBehind { get; init; }

    /// <summary>What is worn on the usual chest.</summary>
    public Action<Layers, Coat>? AddOnChest { get; init; }

    /// <summary>How far that goes on below, for pictures that show more of it.</summary>
    public float Depth { get; init; } = 70;

    /// <summary>Whether one horn is missing.</summary>
    public bool HasOneHorn { get; init; }

    /// <summary>Whether its breath is seen.</summary>
    public bool Snorts { get; init; }

    /// <summary>How far the head is turned to the right, in degrees.</summary>
    public float Lean { get; init; }

    /// <summary>How the head is placed, if there is more to it.</summary>
    public SKMatrix? Head { get; init; }

    /// <summary>The same for all that is added to the head.</summary>
    public SKMatrix Leaning => Head ?? SKMatrix.CreateRotationDegrees(Lean, 0, 30);

    /// <summary>Whether its mouth is closed, or behind something.</summary>
    public bool HidesTeeth { get; init; }

    /// <summary>See <see cref="IBeastBody.DrawFeatures"/>. It lies below those of the head.</summary>
    public Action<SKCanvas>? DrawFeatures { get; init; }

    /// <summary>How several heads are placed, from back to front.</summary>
    public SKMatrix[]? Heads { get; init; }

    /// <summary>How all of it is placed.</summary>
    public SKMatrix Stance { get; init; } = SKMatrix.Identity;

    /// <summary>The one that is among these words, if any.</summary>
    public static Errand? Of(IEnumerable<string> words) => words.Select(word => All.GetValueOrDefault(word)).OfType<Errand>().FirstOrDefault();
}

/// <param name="Seed">For the hairs.</param>
/// <param name="AddHeadShadow">Lays the head's shadow on the piece of this colour that was added last.</param>
internal sealed record Coat(SKColor Own, SKColor Pale, SKColor Dark, int Seed, Action<Layers, SKColor> AddHeadShadow)
{
    public Coat(SKColor own, SKColor pale, SKColor dark, int seed) : this(own, pale, dark, seed, (_, _) => { })
    {
    }

    /// <summary>Of feathers.</summary>
    public SKColor Tips { get; init; }
}
