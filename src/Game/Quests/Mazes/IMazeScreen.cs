namespace Game.Quests.Mazes;

/// <summary>What the events of a room ask of the screen around them.</summary>
public interface IMazeScreen
{
    /// <summary>Of the top bar's chest, in the world.</summary>
    Vector3 ChestPosition { get; }

    void MoveUpTopBar(bool isUp);

    void HideDirections(bool areHidden);

    void FadeIn();
}
