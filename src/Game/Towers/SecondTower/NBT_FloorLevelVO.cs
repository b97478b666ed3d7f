namespace Game.Towers.SecondTower;

public sealed class NBT_FloorLevelVO
{
    public string? difficultyLevel;
    public int bossId;
    public string? bossIcon;
    public string? battleBg;
    public string? vsBg;
}
