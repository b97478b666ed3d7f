using Artwork.Pictures;
using LocalServer.Quests;

namespace LocalServer.Content;

/// <summary>Tells whoever draws pictures what the world's cards, items and skills look like.</summary>
public static class WorldLooks
{
    public static void AddTo(PictureMaker maker, World.World world)
    {
        foreach (var card in world.CardLooks)
            maker.AddCard(card.Id, new Look
            {
                Glyph = card.Glyph, Second = card.Prop, Clan = card.Clan, Stars = card.Stars, Form = card.Form,
            }.In(card.Colour));
        foreach (var look in world.PictureLooks)
            maker.AddMotif(look.Name, new Look { Glyph = look.Glyph }.In(look.Colour));
        maker.AddPlaces("misc/WorldMap", MapSite.PlacesOf(QuestMap.NormalSet));
        maker.AddPlaces("misc/nightmare_WorldMap", MapSite.PlacesOf(QuestMap.NightmareSet));
        maker.AddPlaces("misc/castle_siege_world_map", Siege.Maps.SiegeMap.Places());
    }
}
