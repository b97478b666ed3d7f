namespace Game.Quests.Walks;

/// <summary>A number with its picture that pops up on a walk.</summary>
public sealed record Gain(string Text)
{
    /// <summary>Its picture, unless <see cref="Item"/> gives one. It may have neither.</summary>
    public string? Sprite { get; init; }

    public int Item { get; init; }

    /// <summary>From the middle of the screen.</summary>
    public Vector2 Offset { get; init; }

    public bool Spins { get; init; }

    /// <summary>The tag of the counter that it flies to. Where there is none on screen, it lands at once.</summary>
    public string? Target { get; init; }

    public string? AppearSound { get; init; }

    public string? FlightSound { get; init; }

    public string? LandingSound { get; init; }

    /// <summary>Brings the counter up to date.</summary>
    public Action? Landed { get; init; }

    public static string Plus(int count) => "+" + Utils.IntToString(count);

    public static Gain Stamina(int count, bool isNightmare = false) => new(Plus(count))
    {
        Sprite = isNightmare ? null : "chrome_ap_icon_b",
        Item = isNightmare ? UseItemConfirmationVO.napItemID : 0,
        Target = "anim_target_ap",
        AppearSound = SoundName.ON_QUEST_APPEAR_STAMINA,
    };

    public static Gain Mana(int count, bool isNightmare = false) => new(Plus(count))
    {
        Sprite = isNightmare ? null : "chrome_bp_icon_b",
        Item = isNightmare ? UseItemConfirmationVO.nbpItemID : 0,
        Target = "anim_target_bp",
        AppearSound = SoundName.ON_QUEST_APPEAR_MANA,
    };

    public static Gain FriendPoints(int count) =>
        new(Plus(count)) { Sprite = "common_icon_fp_b", Spins = true, AppearSound = SoundName.ON_QUEST_APPEAR_CHARMS };

    public static Gain OfItem(int id, int count) => new(Plus(count))
    {
        Item = id,
        Spins = true,
        AppearSound = id switch
        {
            1 => SoundName.ON_QUEST_COLLECT_MANA,
            4 => SoundName.ON_QUEST_COLLECT_CHARMS,
            8 => SoundName.ON_QUEST_COLLECT_GOLD,
            15 or 16 => SoundName.ON_QUEST_APPEAR_SCROLL,
            _ => SoundName.ON_QUEST_COLLECT_STAMINA,
        },
    };
}
