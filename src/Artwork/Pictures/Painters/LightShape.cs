namespace Artwork.Pictures.Painters;

internal enum LightShape { Glow, Spark, Ring, Rays, Beam }
