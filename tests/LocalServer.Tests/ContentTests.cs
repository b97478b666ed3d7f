using System.Diagnostics;
using System.Text;
using Engine.Bundles;

namespace LocalServer.Tests;

public sealed class ContentTests
{
    [Fact]
    public async Task Measure()
    {
        await using var server = new TestServer();
        var w = Stopwatch.StartNew();
        string list = Encoding.UTF8.GetString(server.Game.Content.Read("2018/android/ab_version.bytes")!);
        Console.WriteLine($"list {w.ElapsedMilliseconds} ms, {list.Split('\n').Length} lines");
        File.WriteAllText("/tmp/list.txt", list);
        foreach (string name in new[] { "card/card_s1_1", "card/card_s2_2","card/card_s1_12", "card/card_s2_22", "card/card_s3_3", "card/card_big_4", "card/card_s5_5", "boss/boss_6", "misc/bg_battle", "misc/item_10001", "quest/quest_Plains_1", "atlas/AntiCheatAtlas", "crest/style_1", "crest/style_3", "crest/emblem_1", "crest/emblem_1_s", "scene460/Scene_x", "npc/npc_3", "audio/audio", "audio/mus_loading", "hotfix/dev/lua/luascripts" })
        {
            w.Restart();
            byte[]? b = server.Game.Content.Read($"2018/android/{name}.brix");
            Console.WriteLine($"{name} {w.ElapsedMilliseconds} ms {b?.Length}");
            if (b != null) {
                var bundle = Bundle.Open(b, server.Game.ContentKey);
                if (bundle.KindOf(bundle.MainAsset ?? "") == "picture") { using var im = SkiaSharp.SKImage.FromEncodedData(bundle.Read(bundle.MainAsset!)!); using var d = im.Encode(SkiaSharp.SKEncodedImageFormat.Png, 100); File.WriteAllBytes($"/tmp/pic_{name.Replace('/', '_')}.png", d.ToArray()); Console.WriteLine(bundle.MainAsset + " " + im.Width + " " + im.Height); }
            }
        }
    }
}
