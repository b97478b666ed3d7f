namespace Game.Home.Flags;

/// <summary>A flag to choose. A place without one can't be touched.</summary>
public sealed class FlagItem : Component
{
    public const int None = -1;

    public OTA_Texture otaIcon = null!;
    public Sprite? highlight;

    public int flagId { get; private set; } = None;

    [SetByCode, NotCopied]
    public bool IsHighlighted
    {
        set
        {
            if (highlight != null)
                highlight.Alpha = value && flagId > 0 ? 1 : 0;
        }
    }

    /// <summary>Shows a flag on any widget.</summary>
    public static void Show(OTA_Texture picture, int flagId) =>
        picture.SetMiscRes($"flag_{Utils.IntToString(flagId)}", needActive: true, AssetPoolId.FLAG);

    public void SetContent(int id)
    {
        flagId = id;
        IsHighlighted = false;
        if (Get<TouchBox>() is { } area)
            area.On = id > 0;
        otaIcon.SetActive(id > 0);
        if (id > 0)
            Show(otaIcon, id);
        else
            otaIcon.Release();
    }

    private void OnClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_FLAG_CLICK, flagId);
}
