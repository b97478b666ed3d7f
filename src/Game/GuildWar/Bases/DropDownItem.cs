namespace Game.GuildWar.Bases;

/// <summary>A dialog of the base or the battleground. It drops in from above the screen and rises out again.</summary>
public abstract class DropDownItem : Component
{
    private const float Width = 918, Height = 510;
    private const float Rise = 640;
    private const float Seconds = 1;

    /// <summary>The building that it was opened for.</summary>
    [SetByCode] public GvGBuildingData? SelectedBuildingData;

    public event Action<DropDownItem>? pushFinishHandler;

    public event Action<DropDownItem>? popFinishHandler;

    public bool isDropFinished { get; private set; }

    /// <summary>The notification that opens it on the base.</summary>
    public abstract string GetName();

    /// <summary>Content of another type than its own is ignored.</summary>
    public abstract void SetContent(object? content);

    public void startDrop()
    {
        isDropFinished = false;
        var rest = new Vector3((Screen.Width - Width) / 2, -(Screen.Height - Height) / 2, LocalPosition.Z);
        LocalPosition = rest + new Vector3(0, Rise, 0);
        Move(rest, onDropFinished);
    }

    public void startPop() => Move(LocalPosition + new Vector3(0, Rise, 0), onPopFinished);

    public void onCloseClick() => startPop();

    protected virtual void ClearContent()
    {
    }

    protected virtual void onDropFinished()
    {
        isDropFinished = true;
        pushFinishHandler?.Invoke(this);
    }

    protected virtual void onPopFinished()
    {
        ClearContent();
        popFinishHandler?.Invoke(this);
    }

    private void Move(Vector3 to, Action done)
    {
        Tween.Move(Object, to, Seconds).Ease(Ease.InOutBack).OnDone(done);
        MainContainer.DisableTouchForAWhile(Seconds);
    }
}
