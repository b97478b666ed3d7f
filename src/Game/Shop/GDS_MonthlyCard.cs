namespace Game.Shop;

public class GDS_MonthlyCard
{
}
