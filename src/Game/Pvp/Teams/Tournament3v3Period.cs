namespace Game.Pvp.Teams;

public enum Tournament3v3Period
{
    Null = 0,
    Enroll = 1,
    Deploy = 2,
    PreBattle = 3,
    Battle = 4,
    Max = 5,
}
