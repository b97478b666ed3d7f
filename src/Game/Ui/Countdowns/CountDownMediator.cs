namespace Game.Ui.Countdowns;

/// <summary>Counts some seconds down over the screen and then calls back, unless somebody stops it.</summary>
[InitView]
public sealed class CountDownMediator : BaseMediator
{
    private const string ShowNotification = "count_down_show";
    private const string StopNotification = "count_down_stop";

    private CountDownVO? m_countDownVO;

    public override string ViewPrefabPath => "Prefabs/Common/CountDownView";

    protected override void InitFinished() => ((CountDownView)View!).Finished += Finish;

    [Hears(ShowNotification)]
    private void Show(CountDownVO? count)
    {
        m_countDownVO = count;
        Push(needBottom: true);
        if (count != null && View is CountDownView view && view.IsAlive())
            view.StartCountDown(count.CountDown);
    }

    private void Finish()
    {
        var callBack = m_countDownVO?.CallBack;
        Close();
        callBack?.Invoke();
    }

    [Hears(StopNotification)]
    private void Close()
    {
        m_countDownVO = null;
        SafePop();
    }
}
