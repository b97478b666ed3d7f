namespace Game.Ui;

public class CountDownVO
{
}
