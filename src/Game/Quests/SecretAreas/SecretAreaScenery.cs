namespace Game.Quests.SecretAreas;

/// <summary>The ground around one stretch of the path, with its statues, trees and fires.</summary>
public class SecretAreaScenery : Component;
