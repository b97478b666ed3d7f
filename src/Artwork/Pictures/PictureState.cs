namespace Artwork.Pictures;

public enum PictureState { Normal, Hover, Pressed, Disabled, On }
