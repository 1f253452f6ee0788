using System.Globalization;
using System.Runtime.CompilerServices;

namespace Torvane.Engine;

static class Culture
{
    /// <summary>
    /// Numbers and dates are written alike in every country: they are stored, sent and compared.
    /// What language the player speaks, <see cref="CultureInfo.CurrentUICulture"/> still tells.
    /// </summary>
    [ModuleInitializer]
    internal static void BeNeutral() => CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
