namespace Game.Asleep.Squads;

/// <summary>A dialog that a tap on its frame closes.</summary>
public sealed class SquadComboDlg : Component
{
    public ViewObject dlg = null!;

    public void OnDlgTap() => SetActive(false);

    protected override void FirstShown() => TouchEvents.Of(dlg).Click = _ => OnDlgTap();
}
