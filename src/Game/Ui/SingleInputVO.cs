namespace Game.Ui;

public class SingleInputVO
{
}
