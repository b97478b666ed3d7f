namespace Game.Ui.Countdowns;

/// <summary>Counts down on the screen before something starts.</summary>
public sealed class CountDownVO(int countDown, Action? callBack)
{
    public int CountDown { get; set; } = countDown;
    public Action? CallBack { get; set; } = callBack;
}
