using SkiaSharp;

namespace Engine.Drawing;

/// <summary>How a widget looked on the window when it was last surveyed; by it the next picture tells what has to be drawn again.</summary>
/// <param name="Window">What the panels around it leave open.</param>
/// <param name="Cover">The part of the canvas that it may touch.</param>
internal readonly record struct Appearance(SKMatrix Place, float Opacity, SKRect Window, SKRect Cover);
