namespace Game.Ui;

public class ConfirmationVO
{
}
