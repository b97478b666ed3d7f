namespace Game.Asleep.Screens;

/// <summary>A simpler choice among clans: the first tap counts, until the next offer.</summary>
public sealed class RA_ClanSelectView : Component
{
    public Sprite[] spr_packages = [];
    public ViewObject[] go_detailButton = [];

    private bool _disableClick;

    public event Action<int>? ClansSelectHandler;

    public event Action<int>? ClanDetailClickEvent;

    public void SetClans() => _disableClick = false;

    protected override void Created()
    {
        foreach ((int index, var package) in spr_packages.Index())
            TouchEvents.Of(package.Object.Parent!).Click = _ => Pick(index);
        foreach ((int index, var button) in go_detailButton.Index())
            TouchEvents.Of(button).Click = _ => ClanDetailClickEvent?.Invoke(index);
    }

    private void Pick(int index)
    {
        if (_disableClick)
            return;
        _disableClick = true;
        ClansSelectHandler?.Invoke(index);
    }
}
