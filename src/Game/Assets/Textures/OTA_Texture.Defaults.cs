namespace Game.Assets.Textures;

// What stands in for pictures that are still on their way.
public partial class OTA_Texture
{
    private const string PlainQuest = "Plains_1";
    private const string SmallCard = "DefaultPack/Card/126_126/default";
    private const string MediumCard = "DefaultPack/Card/195_293/default";
    private const string LargeCard = "DefaultPack/Card/360_540/default";
    private const string CardBanner = "DefaultPack/Card/784_164/default";
    private const string Gacha = "Gacha/gacha_2";
    private const string Boss = "DefaultPack/Boss/default";

    public static Texture? default_card_s1 => Resources.Texture(SmallCard);

    public static Texture? default_card_s2 => Resources.Texture(MediumCard);

    public static Texture? default_card_s3 => Resources.Texture(LargeCard);

    /// <summary>The full size has no default of its own.</summary>
    public static Texture? default_card_s4 => default_card_s3;

    public static Texture? default_card_s5 => Resources.Texture(CardBanner);

    public static Texture? default_gacha => Resources.Texture(Gacha);

    public static Texture? default_boss => Resources.Texture(Boss);

    public static Texture? default_achievement_icon => Resources.Texture("DefaultPack/Achievement/default");

    public static Texture? default_combo_icon => Resources.Texture("DefaultPack/SkillCombo/default");

    public static Texture? default_event_center_icon => default_achievement_icon;

    public static Texture? default_quest_city_icon => Resources.Texture("DefaultPack/CityIcon/default");

    public static Texture? default_mini_game_icon => Resources.Texture("Item/1020");

    /// <summary>Frees the large defaults, and whatever else nobody uses. Whoever still shows one loads it again.</summary>
    public static void ReleaseDefaultRes()
    {
        foreach (string path in new[] { SmallCard, MediumCard, LargeCard, CardBanner, Gacha, Boss })
            Resources.Unload(path);
        Resources.UnloadUnused();
    }

    private static Texture? DefaultOf(Card.CardSizeT size) => size switch
    {
        Card.CardSizeT.SIZE_126_126 => default_card_s1,
        Card.CardSizeT.SIZE_195_293 => default_card_s2,
        Card.CardSizeT.SIZE_360_540 => default_card_s3,
        Card.CardSizeT.SIZE_640_960 => default_card_s4,
        Card.CardSizeT.SIZE_784_164 => default_card_s5,
        _ => null,
    };
}
