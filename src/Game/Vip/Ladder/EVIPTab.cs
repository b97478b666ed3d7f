namespace Game.Vip.Ladder;

public enum EVIPTab
{
    Buy = 0,
    Intro = 1,
    Gift = 2,
    Gacha = 3,
}
