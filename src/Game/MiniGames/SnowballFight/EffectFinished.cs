namespace Game.MiniGames.SnowballFight;

/// <param name="sender">The effect's object.</param>
/// <param name="data">What its user has handed in.</param>
public delegate void EffectFinished(ViewObject sender, object? data);
