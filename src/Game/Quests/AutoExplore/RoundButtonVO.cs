namespace Game.Quests.AutoExplore;

/// <param name="Des">The caption.</param>
public sealed record RoundButtonVO(string Des, string IconName, Action? ClickEvent);
