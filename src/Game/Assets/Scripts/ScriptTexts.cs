using System.Text;
using Lua;

namespace Game.Assets.Scripts;

/// <summary>
/// The functions for texts that could work without end or fill the memory in a single call, where the library wouldn't
/// notice.
/// </summary>
internal sealed class ScriptTexts(ScriptBudget budget)
{
    private const int LongestRepetition = 10_000_000;

    public void HandTo(LuaTable strings, LuaTable tables)
    {
        strings["find"] = new LuaFunction("find", (context, _) => new(Find(context)));
        strings["match"] = new LuaFunction("match", (context, _) => new(Match(context)));
        strings["gmatch"] = new LuaFunction("gmatch", (context, _) => new(MatchEach(context)));
        strings["gsub"] = new LuaFunction("gsub", (context, stop) => new(Replace(context, stop)));
        strings["rep"] = new LuaFunction("rep", (context, _) => new(Repeat(context)));
        tables["concat"] = new LuaFunction("concat", (context, _) => new(Join(context)));
    }

    private int Find(LuaFunctionExecutionContext context)
    {
        (string text, string pattern, int from) = (context.GetArgument<string>(0), context.GetArgument<string>(1), BeginOf(context));
        if (from > text.Length)
            return context.Return(LuaValue.Nil);
        if (context.HasArgument(3) && context.GetArgument(3).ToBoolean())
        {
            int place = text.IndexOf(pattern, from, StringComparison.Ordinal);
            return place < 0 ? context.Return(LuaValue.Nil) : context.Return(place + 1, place + pattern.Length);
        }

        var search = new PatternSearch(text, pattern, budget);
        return search.Find(from) ? context.Return([search.Start + 1, search.End, .. search.Captures]) : context.Return(LuaValue.Nil);
    }

    private int Match(LuaFunctionExecutionContext context)
    {
        var search = new PatternSearch(context.GetArgument<string>(0), context.GetArgument<string>(1), budget);
        return search.Find(BeginOf(context)) ? context.Return(search.Parts) : context.Return(LuaValue.Nil);
    }

    private int MatchEach(LuaFunctionExecutionContext context)
    {
        var search = new PatternSearch(context.GetArgument<string>(0), context.GetArgument<string>(1), budget);
        int next = 0;
        return context.Return(new LuaFunction("next match", (each, _) =>
        {
            if (!search.Find(next))
                return new(each.Return(LuaValue.Nil));
            next = NextAfter(search);
            return new(each.Return(search.Parts));
        }));
    }

    private int Replace(LuaFunctionExecutionContext context, CancellationToken stop)
    {
        string text = context.GetArgument<string>(0);
        var search = new PatternSearch(text, context.GetArgument<string>(1), budget);
        LuaValue replacement = context.GetArgument(2);
        double most = context.HasArgument(3) ? context.GetArgument<double>(3) : double.PositiveInfinity;
        var result = new StringBuilder();
        int copied = 0;
        int count = 0;
        for (int next = 0; count < most && search.Find(next) && (next == 0 || !search.IsAnchored); next = NextAfter(search))
        {
            count++;
            result.Append(text, copied, search.Start - copied);
            result.Append(ReplacementOf(search, replacement, context.State, stop));
            copied = search.End;
            budget.Check();
        }

        return context.Return(result.Append(text, copied, text.Length - copied).ToString(), count);
    }

    private static string ReplacementOf(PatternSearch search, LuaValue replacement, LuaState state, CancellationToken stop)
    {
        LuaValue[] parts = search.Parts;
        LuaValue own = replacement.TryRead(out LuaTable table) ? table[parts[0]]
            : replacement.TryRead(out LuaFunction function) ? state.CallAsync(function, parts, stop).GetAwaiter().GetResult().FirstOrDefault()
            : Fill(TextOf(replacement), search.Found, parts);
        // None, or false, leaves the text as it was.
        return own.ToBoolean() ? TextOf(own) : search.Found;
    }

    /// <summary>Puts what was found in place of %0 and the parts in place of %1 to %9.</summary>
    private static string Fill(string replacement, string found, LuaValue[] parts)
    {
        if (!replacement.Contains('%'))
            return replacement;
        var filled = new StringBuilder();
        for (int i = 0; i < replacement.Length; i++)
        {
            if (replacement[i] != '%')
                filled.Append(replacement[i]);
            else if (++i < replacement.Length && char.IsAsciiDigit(replacement[i]) && replacement[i] - '0' <= parts.Length)
                filled.Append(replacement[i] == '0' ? found : parts[replacement[i] - '1'].ToString());
            else
                filled.Append(i < replacement.Length && !char.IsAsciiDigit(replacement[i])
                    ? replacement[i]
                    : throw new FormatException("the replacement has a % too many"));
        }

        return filled.ToString();
    }

    private static int Repeat(LuaFunctionExecutionContext context)
    {
        string text = context.GetArgument<string>(0);
        double times = Math.Max(0, Math.Floor(context.GetArgument<double>(1)));
        string between = context.HasArgument(2) ? context.GetArgument<string>(2) : "";
        if (!(times * (text.Length + between.Length) <= LongestRepetition))
            throw new LuaRuntimeException(context.State, "the text would be too long", 1);
        return context.Return(string.Join(between, Enumerable.Repeat(text, (int)times)));
    }

    private int Join(LuaFunctionExecutionContext context)
    {
        LuaTable list = context.GetArgument<LuaTable>(0);
        string between = context.HasArgument(1) ? context.GetArgument<string>(1) : "";
        int first = context.HasArgument(2) ? context.GetArgument<int>(2) : 1;
        int last = context.HasArgument(3) ? context.GetArgument<int>(3) : list.ArrayLength;
        var result = new StringBuilder();
        for (int i = first; i <= last; i++)
        {
            result.Append(i == first ? "" : between).Append(TextOf(list[i]));
            budget.Check();
        }

        return context.Return(result.ToString());
    }

    /// <summary>Where a search begins: the third argument counts from 1, or from the end when it is negative.</summary>
    private static int BeginOf(LuaFunctionExecutionContext context)
    {
        int from = context.HasArgument(2) ? context.GetArgument<int>(2) : 1;
        return from > 0 ? from - 1 : from < 0 ? Math.Max(0, context.GetArgument<string>(0).Length + from) : 0;
    }

    private static string TextOf(LuaValue value) =>
        value.Type is LuaValueType.String or LuaValueType.Number ? value.ToString() : throw new FormatException($"a text was expected, not {value}");

    private static int NextAfter(PatternSearch search) => search.End > search.Start ? search.End : search.End + 1;
}
