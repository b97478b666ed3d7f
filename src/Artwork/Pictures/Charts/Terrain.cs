namespace Artwork.Pictures.Charts;

/// <summary>The kind of land around a place of the world map.</summary>
public enum Terrain { Meadow, Fields, Moor, River, Coast, Glasswood, Peaks, Embers, Forest, Hills, Sands, Sea }
