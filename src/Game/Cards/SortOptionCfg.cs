namespace Game.Cards;

public class SortOptionCfg
{
}
