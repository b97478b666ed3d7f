namespace Game.Ui.Countdowns;

/// <summary>Counts some seconds down over the screen and then calls back, unless somebody stops it.</summary>
[InitView]
public sealed class CountDownMediator : BaseMediator
{
    private CountDownVO? m_countDownVO;

    public override string ViewPrefabPath => "Prefabs/Common/CountDownView";

    protected override void InitFinished() => ((CountDownView)View!).Finished += Finish;

    [Hears(ApplicationConstants.COUNT_DOWN_SHOW)]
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

    [Hears(ApplicationConstants.COUNT_DOWN_STOP)]
    private void Close()
    {
        m_countDownVO = null;
        SafePop();
    }
}
