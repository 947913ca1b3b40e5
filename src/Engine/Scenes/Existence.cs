using System.Diagnostics.CodeAnalysis;

namespace Engine;

public static class Existence
{
    /// <summary>
    /// False for null and for what was destroyed, from the destroy call on. The one way of asking: null alone does not say it.
    /// </summary>
    public static bool Exists([NotNullWhen(true)] this object? thing) => thing switch
    {
        null => false,
        Component component => !component.IsGone,
        Node node => !node.IsGone,
        _ => true,
    };

    /// <summary>The same, where it is known to be a component: no need to find out what it is.</summary>
    public static bool Exists([NotNullWhen(true)] this Component? component) => component is { IsGone: false };
}
