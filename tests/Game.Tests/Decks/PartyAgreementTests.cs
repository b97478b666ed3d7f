using System.Text.Json.Nodes;
using Game.Tests.Data;
using LocalServer.Decks;
using OwnedCard = LocalServer.Players.OwnedCard;

namespace Game.Tests.Decks;

/// <summary>The editor shows what the server will reckon with.</summary>
public sealed class PartyAgreementTests : DataTest
{
    [Fact]
    public void ClientAndServerAgreeOnCostRankCombosAndBuffs()
    {
        var data = Json.Read<GDSVO>(ServerWorld.StaticData.ToJsonString())!;
        (GDSProxy.Instance.gdsVO, DeckProxy.skillGds) = (data, data.skill);
        var decks = new DeckProxy();
        var (luck, kindsOfBuff) = (new Random(1), new HashSet<string>());

        for (int i = 0; i < 300; i++)
        {
            var party = AnyParty(luck);
            decks.SetDeckAndCards(new GetCardsVO
            {
                cards = Json.Read<DeckItemVO[]>(new JsonArray([.. party.Cards.Select(card => card.ToJson(ServerWorld))]).ToJsonString()),
                deck = party.Gids,
                unlocked = [.. Enumerable.Repeat(1, party.OpenSquads)],
            });
            SkillVO?[] buffs =
            [
                decks.CalculateSkillByStar(), decks.CalculateSkillByLevel(), decks.CalculateSkillByEvolveLevel(), decks.CalculateSkillByHp(),
                decks.CalculateSkillByATK(), decks.CalculateSkillByTeamFull(), decks.CalculateSkillByFoil(), decks.CalculateSkillByClan(),
            ];

            Assert.Equal((decks.CalculateTotalCost(), decks.GetDeckRank(DeckProxy.cardSlots)), (party.Cost, party.Rank));
            Assert.Equal(buffs.OfType<SkillVO>().Select(buff => buff.skillId), party.Buffs.Select(buff => buff.Id));
            for (int squad = 0; squad < Party.Squads; squad++)
                Assert.Equal(decks.CalculateCombos(decks.GetCardInSquad(squad), 1)
                    .Select(combo => combo.skill), party.Combos(squad).Select(combo => combo.Skill.Id));
            kindsOfBuff.UnionWith(party.Buffs.Select(buff => buff.Goal!.Field));
        }

        Assert.Equal(8, kindsOfBuff.Count);
    }

    /// <summary>Of any strength and size, partly in foil, now and then with a gap.</summary>
    private static Party AnyParty(Random luck)
    {
        var party = PartyMaker.Recruit((int)(200 * Math.Pow(400, luck.NextDouble())), luck.Next(1, 4), luck);
        foreach (var card in party.Cards)
            card.IsFoil = luck.Next(5) > 0;
        return Party.Of(party.Slots.Select(OwnedCard? (card) => luck.Next(30) == 0 ? null : card), party.OpenSquads);
    }
}
