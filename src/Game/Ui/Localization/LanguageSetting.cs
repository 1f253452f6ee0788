namespace Torvane.Localization;

/// <summary>The languages of the game. A value's name is that of the folder with its texts.</summary>
public enum LanguageSetting
{
    English, Indonesian, Portuguese, Japanese, Chinese, Spanish, Russian, Korean, Italian, German, French, Vietnamese, Thai, Turkish, Arabic,
}
