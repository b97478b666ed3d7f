namespace Game.Decks;

public class SkillVO
{
}
