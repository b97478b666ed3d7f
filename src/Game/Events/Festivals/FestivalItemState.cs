namespace Game.Events.Festivals;

/// <summary>What a tile shows.</summary>
public enum FestivalItemState
{
    Front = -1,
    Miss = 0,
    Get = 1,
}
