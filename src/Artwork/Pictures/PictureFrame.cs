namespace Artwork.Pictures;

/// <summary>What an icon stands on.</summary>
public enum PictureFrame { None, Ring, Tile, Medal, Shield }
