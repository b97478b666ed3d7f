namespace Game.Quests;

public class GDS_Floor
{
}
