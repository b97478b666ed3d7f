namespace Game.Vip.Privileges;

/// <summary>Turns the static data's rows of benefits into the cells of a table of some size.</summary>
public sealed record BenefitsTable(float NameWidth, float LevelWidth, float RowHeight, float SpriteSize)
{
    private const string KeyPrefix = "KEY_";
    private const string SpritePrefix = "IMG_";
    private const int Reached = 0xFFB005;
    private const int White = 0xFFFFFF;

    private static readonly Vector2 HeadSpriteSize = new(50, 40);

    public static BenefitsTable Full { get; } = new(210, 80, 50, 20);

    public static BenefitsTable Small { get; } = new(140, 60, 50, 30);

    /// <summary>Marks the columns up to the player's level. Cells that a row lacks stay empty; without any there is no table.</summary>
    public CollapsibleTableConfiguration? Configure(int level)
    {
        if (GDSProxy.Instance.gdsVO?.VIPBenefitsConfig is not [{ Count: > 0 and int columns }, ..] rows)
        {
            Log.Warning("GDS of VIP content is invalid!");
            return null;
        }

        return new CollapsibleTableConfiguration
        {
            RecordsNum = rows.Count,
            FieldsNumOfRecord = columns,
            ConstantFieldsNum = 1,
            ConstantRowNum = 1,
            RowHeight = RowHeight,
            CellWidth = [NameWidth, .. Enumerable.Repeat(LevelWidth, columns - 1)],
            Padding = new Vector2(1, 2),
            FieldsConfigurations =
            [
                .. rows.SelectMany((texts, row) => Enumerable.Range(0, columns)
                    .Select(column => CellOf(texts.ElementAtOrDefault(column) ?? "", isHead: row == 0, column, level))),
            ],
        };
    }

    private FieldCellConfiguration CellOf(string text, bool isHead, int column, int level)
    {
        bool isSprite = text.StartsWith(SpritePrefix, StringComparison.Ordinal);
        bool isKey = text.StartsWith(KeyPrefix, StringComparison.Ordinal);
        return new FieldCellConfiguration
        {
            Type = isSprite ? ERecordFieldCellContentType.ContentType_Sprite : ERecordFieldCellContentType.ContentType_Text,
            TextKeyOrSpriteName = isSprite ? text[SpritePrefix.Length..] : isKey ? DataStr.getString(text[KeyPrefix.Length..]) : text,
            BGSpriteName = isHead ? "guild_scrollview_item_bg" : "common_bg_text_wood",
            IsHighlighted = isHead && column <= level,
            SpriteSize = isHead ? HeadSpriteSize : new Vector2(SpriteSize),
            TextColor = !isHead && column >= 1 && column <= level ? Reached : White,
        };
    }
}
