namespace Game.Ui;

public class CommonInfoTipVO
{
}
