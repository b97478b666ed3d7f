namespace Game.Home.SideBar;

/// <summary>A button of the side tool bar: icon, caption, badge and a time that runs out.</summary>
public sealed partial class ToolBarTemplate : Component
{
    private const string Grey = "_grey";
    private const string LevelUpTag = "levelup";
    private const string ResetTag = "reset";

    public PictureButton button = null!;
    public Sprite icon = null!;

    /// <summary>Shows icons that aren't built in.</summary>
    public OTA_Texture ota_icon = null!;

    public Label context = null!;

    /// <summary>Where the badge hangs, and what it is copied from.</summary>
    public ViewObject tipParent = null!;
    public NumberTip tipPrefab = null!;

    /// <summary>Gets the clicks: the bar, unless a screen has taken the button over.</summary>
    [SetByCode, NotCopied] public EventHandler? clickHandler;

    private NumberTip? tip;

    /// <summary>What the button shows and opens; none before its first menu.</summary>
    public ToolBarItemVO? data { get; private set; }

    /// <summary>Shows an item of a menu as it is at first: in colour, without badge.</summary>
    public void SetContent(ToolBarItemVO item)
    {
        data = item;
        ShowIcon(item);
        context.Text = string.IsNullOrEmpty(item.context) ? "" : DataStr.getString(item.context);
        KeepCountdownOf(item.tag);
        ShowTip(false);
        SetResponseButton(item.isEscapeResponse);
        button.Get<TouchBox>()!.LeadsOn = item.leadsOn;
        if (item.needTip == 1)
            tip ??= tipPrefab.Copy(tipParent, new Vector3(0, 0, -5));
    }

    public void UpdateData(SideButtonDataVO change)
    {
        if (!string.IsNullOrEmpty(change.sprite))
            ShowSprite(change.sprite, new Vector3(0.5f, 0, 0), Vector3.Zero);
        UpdateText(string.IsNullOrEmpty(change.contextKey) ? change.dirextText : DataStr.getString(change.contextKey));
    }

    /// <summary>Changes the caption, but not to nothing.</summary>
    public void UpdateText(string? text)
    {
        if (!string.IsNullOrEmpty(text))
            context.Text = text;
    }

    public void SetIconGray(SideButtonGrayVO change)
    {
        SetEnabled(!change.isGray);
        string name = icon.SpriteName;
        if (!change.isGray)
            icon.SpriteName = name.Replace(Grey, "");
        else if (!name.EndsWith(Grey, StringComparison.Ordinal))
            icon.SpriteName = name + Grey;
    }

    /// <summary>The name and the time below the button.</summary>
    public void ShowTexts(bool show) => context.On = countdownTitle.On = countDown.On = show;

    public void SetEnabled(bool enabled) => button.isEnabled = enabled;

    public void ShowTip(bool show) => tip.OrNone()?.SetActive(show);

    /// <summary>Shows a number on buttons that can have one, or "NEW" for <see cref="NumberTip.New"/>.</summary>
    public void SetTipContent(SideButtonTipVO change) => tip.OrNone()?.SetContent(HasNewReset() ? NumberTip.New : change.points);

    /// <summary>Lets the back key press the button.</summary>
    public void SetResponseButton(bool responds)
    {
        if (responds)
            button.Object.GetOrAdd<EscapeResponseButton>().On = true;
        else if (button.Get<EscapeResponseButton>() is { } response)
            response.On = false;
    }

    public void OnClick()
    {
        // The back key presses grey buttons, too.
        if (clickHandler == null || !button.isEnabled)
            return;
        SoundHelper.PlaySFX(data?.sfxName);
        clickHandler(this, EventArgs.Empty);
    }

    // The player may reset the points now and hasn't seen where.
    private bool HasNewReset() =>
        data?.tag is LevelUpTag or ResetTag && Preferences.GetInt(PointDispatchMediator.USED_RESET_POINT) == 0
        && PlayerInfoProxy.IsResetPointFunctionUnlock();

    private void ShowIcon(ToolBarItemVO item)
    {
        if (string.IsNullOrEmpty(item.iconSprite))
            icon.SetActive(false);
        else if (item.iconSprite.StartsWith("ota_", StringComparison.Ordinal) || !(icon.Atlas ?? Pictures.Sprites).Has(item.iconSprite))
            ShowDownload(item.iconSprite, item.IconPosition, item.IconScale);
        else
            ShowSprite(item.iconSprite, item.IconPosition, item.IconScale);
    }

    private void ShowSprite(string name, Vector3 position, Vector3 scale)
    {
        ota_icon.SetActive(false);
        icon.SetActive(true);
        icon.SpriteName = name;
        Place(icon, position, scale);
    }

    private void ShowDownload(string name, Vector3 position, Vector3 scale)
    {
        icon.SetActive(false);
        ota_icon.SetActive(true);
        ota_icon.SetMiscRes(name, callback: _ =>
        {
            if (ota_icon.texture is { } picture)
                Place(picture, position, scale);
        });
    }

    private static void Place(Widget widget, Vector3 position, Vector3 scale)
    {
        widget.LocalPosition = position;
        if (scale == Vector3.Zero)
            widget.MakePixelPerfect();
        else
            widget.LocalScale = scale;
    }
}
