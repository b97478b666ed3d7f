namespace Game.Shop.Offers;

public class BeginnerReward
{
    public int gems;
    public int worldgems;
    public int gold;
    public int friendPoint;
    public int EXP;
    public List<DeckItemVO>? card;
    public List<offerItem>? item;
}
