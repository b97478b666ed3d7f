namespace Game.Vip.Histories;

public class GachaEventVO
{
    public int uid;
    public int cardId;

    /// <summary>Unix seconds.</summary>
    public int time;
}
