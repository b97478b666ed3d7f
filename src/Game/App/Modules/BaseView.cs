namespace Game.App.Modules;

/// <summary>Base of the newer views, which their mediators make when they need them.</summary>
public abstract class BaseView : Component, IMediatorSender
{
    private event Action<string, object?>? sender;

    public virtual event Action<string, object?>? Sender
    {
        add => sender += value;
        remove => sender -= value;
    }

    public event EventHandler? ViewEvent;

    /// <summary>The view is ready to be filled.</summary>
    public event EventHandler? ViewFinishedEvent;

    [SetByCode, NotCopied] public Action<BaseView>? OnViewClosed;

    public bool IsInited { get; private set; }

    /// <summary>Whether the screen behind the view gets dark.</summary>
    protected virtual bool showBlackMask => false;

    /// <summary>Prepares the view; only the first call does something.</summary>
    public void Init()
    {
        if (IsInited)
            return;
        IsInited = true;
        if (this is IViewInitCoroutine routine)
            StartRoutine(routine.ViewInit());
        InitView();
        ViewFinishedEvent?.Invoke(this, EventArgs.Empty);
    }

    public virtual void ShowView() => ShowBlackMask(true);

    public virtual void CloseView()
    {
        ShowBlackMask(false);
        SendMsg(ApplicationConstants.CLOSE);
        OnViewClosed?.Invoke(this);
    }

    public virtual void InitView() { }

    /// <summary>The module came on screen.</summary>
    public virtual void ActiveAnimation(bool _active = true) { }

    protected void SendMsg(string _msgName, object? _msgBody = null) => sender?.Invoke(_msgName, _msgBody);

    protected void RaiseViewEvent(EventArgs? _args = null) => ViewEvent?.Invoke(this, _args ?? EventArgs.Empty);

    protected void RaiseViewEvent(string eventArgs, object? eventBoby = null) => RaiseViewEvent(new NotificationArgs(eventArgs, eventBoby));

    private void ShowBlackMask(bool show)
    {
        if (showBlackMask)
            MainContainer.ShowScreenMaskWithCounter(this, show);
    }
}
