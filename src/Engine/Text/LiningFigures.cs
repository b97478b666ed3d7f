using System.Buffers.Binary;
using SkiaSharp;

namespace Engine.Text;

/// <summary>
/// Some typefaces have figures for running text, which rise and sink like small letters, and keep those that stand as
/// high as capitals behind a feature. An interface wants the latter.
/// </summary>
public static class LiningFigures
{
    private const uint Substitutions = 0x47535542; // GSUB
    private const uint Lining = 0x6C6E756D; // lnum
    private const int Single = 1;
    private const int Extension = 7;

    /// <summary>The typeface's figure for each of its usual ones; empty when it has only one kind.</summary>
    public static Dictionary<ushort, ushort> Of(SKTypeface typeface)
    {
        var figures = new Dictionary<ushort, ushort>();
        if (!typeface.TryGetTableData(Substitutions, out byte[] data))
            return figures;

        var table = new Table(data, 0);
        var features = table.Follow(6);
        for (int i = 0; i < features.Number(0); i++)
        {
            int entry = 2 + i * 6;
            if (features.LongNumber(entry) != Lining)
                continue;
            var feature = features.Follow(entry + 4);
            for (int j = 0; j < feature.Number(2); j++)
                AddLookup(table.Follow(8).Follow(2 + feature.Number(4 + j * 2) * 2), figures);
        }

        return figures;
    }

    private static void AddLookup(Table lookup, Dictionary<ushort, ushort> figures)
    {
        for (int i = 0; i < lookup.Number(4); i++)
        {
            int kind = lookup.Number(0);
            var part = lookup.Follow(6 + i * 2);
            if (kind == Extension)
                (kind, part) = (part.Number(2), part.Skip((int)part.LongNumber(4)));
            if (kind != Single)
                continue;

            bool isShift = part.Number(0) == 1;
            int place = 0;
            foreach (ushort glyph in Covered(part.Follow(2)))
                figures.TryAdd(glyph, isShift ? (ushort)(glyph + part.Number(4)) : part.Number(6 + place++ * 2));
        }
    }

    private static IEnumerable<ushort> Covered(Table coverage)
    {
        bool isList = coverage.Number(0) == 1;
        for (int i = 0; i < coverage.Number(2); i++)
        {
            int first = coverage.Number(isList ? 4 + i * 2 : 4 + i * 6);
            int last = isList ? first : coverage.Number(6 + i * 6);
            for (int glyph = first; glyph <= last; glyph++)
                yield return (ushort)glyph;
        }
    }

    /// <summary>A part of the font file; offsets in it count from its start.</summary>
    private readonly record struct Table(byte[] Data, int Start)
    {
        public ushort Number(int at) => BinaryPrimitives.ReadUInt16BigEndian(Data.AsSpan(Start + at));

        public uint LongNumber(int at) => BinaryPrimitives.ReadUInt32BigEndian(Data.AsSpan(Start + at));

        public Table Follow(int at) => Skip(Number(at));

        public Table Skip(int length) => this with { Start = Start + length };
    }
}
