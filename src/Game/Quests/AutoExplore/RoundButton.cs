namespace Game.Quests.AutoExplore;

/// <summary>A round button whose picture, caption and deed change with the state of its screen.</summary>
public sealed class RoundButton : Component
{
    public Label lab_des = null!;
    public Sprite spr_icon = null!;

    private Action? clicked;

    /// <summary>Without a record the button is hidden.</summary>
    public void SetContent(RoundButtonVO? vo)
    {
        SetActive(vo != null);
        if (vo == null)
            return;
        spr_icon.SpriteName = vo.IconName;
        SetLabelDes(vo.Des);
        clicked = vo.ClickEvent;
    }

    public void SetLabelDes(string text) => lab_des.Text = text;

    private void OnClick() => clicked?.Invoke();
}
