namespace Engine;

/// <summary>Keys by their place on an English keyboard, so that W, A, S and D lie together on every other one.</summary>
public enum Key
{
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9, Digit0,
    Enter, Escape, Backspace, Tab, Space,
    Left, Right, Up, Down, Home, End, Delete,
    F1, F2,
    LeftShift, RightShift, LeftControl, RightControl,
}
