/*
 * Draws each character on its own from a fixed set, so characters may repeat; the plug-ins' class
 * only forwards, and both share one generator.
 */
namespace Torvane
{
    /// <summary>Random texts for ids, room codes and nicknames.</summary>
    public static class StringUtils
    {
        /// <summary>
        /// Fifty characters: U to Z occur in neither case.
        /// </summary>
        const string Letters = "0123456789ABCDEFGHIJKLMNOPQRSTabcdefghijklmnopqrst", Digits = "0123456789";

        static readonly Random random = new();

        /// <summary>
        /// Length 0 gives an empty text, a negative one throws.
        /// </summary>
        public static string RandomString(int length) => new(random.GetItems<char>(Letters, length));

        public static string RandomStringNumber(int length) => new(random.GetItems<char>(Digits, length));
    }
}

namespace Torvane.ZELPlugins
{
    /// <summary>The same under the plug-ins' name.</summary>
    public static class StringUtils
    {
        public static string RandomString(int length) => Torvane.StringUtils.RandomString(length);

        public static string RandomStringNumber(int length) => Torvane.StringUtils.RandomStringNumber(length);
    }
}
