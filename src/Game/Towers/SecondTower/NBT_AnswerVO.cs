namespace Game.Towers.SecondTower;

public sealed class NBT_AnswerVO
{
    public int text;
    public int win;
    public int lose;
}
