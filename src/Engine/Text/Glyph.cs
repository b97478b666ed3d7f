namespace Engine.Text;

/// <summary>A character's picture in the typeface that has it, and its width as a part of the font size.</summary>
internal readonly record struct Glyph(Face Face, ushort Id, float Width);
