namespace Game.Battle.Results;

/// <summary>One gain of a battle: what, why and how much.</summary>
public sealed class PVEResultItem : Component
{
    public const string FriendPoints = "common_icon_fp_b";

    /// <summary>Where the description stands below a title. Without one it has the middle of the row.</summary>
    private const float DescriptionHeight = -16;

    public Label TitleLabel = null!;
    public Sprite Icon = null!;
    public OTA_Texture OTAIcon = null!;
    public Label CountLabel = null!;
    public Label DescLabel = null!;
    public RowEntrance entrance = null!;

    /// <param name="place">Rows come in one after another.</param>
    public void SetContent(PVEResultItemDataStruct row, int place)
    {
        TitleLabel.Text = row.Title;
        DescLabel.Text = row.Description;
        DescLabel.LocalPosition = DescLabel.LocalPosition with { Y = row.Title.Length > 0 ? DescriptionHeight : 0 };
        CountLabel.Text = Utils.IntToString(row.Count);

        bool isDownloaded = row.OTATextureName.Length > 0;
        Icon.SetActive(!isDownloaded);
        Icon.SpriteName = row.SpriteName;
        Icon.IsMirrored = row.SpriteName == FriendPoints;
        if (isDownloaded)
            OTA_Texture.SetItemOTATexture(row.OTATextureName, OTAIcon);
        else
            OTAIcon.Release();
        entrance.Play(place);
    }

    public void OnBecomeForeground()
    {
        if (OTAIcon.Object.Active)
            OTAIcon.Reload();
    }

    public sealed record PVEResultItemDataStruct(string Title, string Description, int Count)
    {
        public string SpriteName { get; init; } = "";

        /// <summary>A downloaded icon in place of the sprite.</summary>
        public string OTATextureName { get; init; } = "";
    }
}
