namespace Game.Decks.Editor;

/// <summary>The tab of a squad.</summary>
public sealed class DeckCheckBox : Component
{
    public Sprite backgroundSprite = null!;
    public Sprite lockedSprite = null!;
    public Label indexLabel = null!;

    /// <summary>Its squad.</summary>
    public int index;

    public string normalSpriteName = "button_nest_yellow";
    public string checkedSpriteName = "guild_tab_pressed";
    public string pressedSpriteName = "button_nest_down";
    public string disabledSpriteName = "button_nest_disabled";
    public Vector3 normalScale = new(108, 56, 1);
    public Vector3 checkedScale = new(120, 66, 1);

    private bool isLocked;
    private bool isChecked;

    /// <summary>With the squad.</summary>
    public event EventHandler<SimpleEventArgs>? ClickHandler;

    public void show(bool[] locked, int currentSquad)
    {
        isLocked = locked.ElementAtOrDefault(index);
        isChecked = index == currentSquad;
        Get<TouchBox>()!.On = !isLocked;
        lockedSprite.SetActive(isLocked);
        indexLabel.SetActive(!isLocked);
        indexLabel.Text = DataStr.getString("deck.squad", [index + 1]);
        OnPress(false);
    }

    private void OnPress(bool pressed)
    {
        backgroundSprite.SpriteName = pressed ? pressedSpriteName : isChecked ? checkedSpriteName : isLocked ? disabledSpriteName : normalSpriteName;
        backgroundSprite.LocalScale = isChecked && !pressed ? checkedScale : normalScale;
    }

    private void OnClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        ClickHandler?.Invoke(this, new SimpleEventArgs(index));
    }
}
